/*
 * Builds the places of a sample site from short lists of names. `getPlaces` looks up the plan of
 * the site and goes down level by level: each building gets all floors, each floor all wings, each
 * wing all rooms. For the campus that makes 4 buildings, 20 floors, 40 wings and 400 rooms, 464
 * places in all. Ids grow along the way, from the parent's id and a position.
 */
import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'

interface Plan {
  /** What the ids of the site's places begin with. */
  prefix: string
  /**
   * The last characters have to differ within a site, as `createBuilding` makes the ids from them.
   */
  buildings: string[]
  floors: string[]
  wings: string[]
  rooms: string[]
}

const plans: Record<string, Plan> = {
  [campus.id]: {
    prefix: 'rivage',
    buildings: ['Building A', 'Building B', 'Building C', 'Building D'],
    floors: ['Ground floor', 'Level 1', 'Level 2', 'Level 3', 'Level 4'],
    wings: ['East wing', 'West wing'],
    rooms: [
      'Corridor',
      'Kitchen',
      'Toilets',
      'Printer room',
      'Meeting room Garonne',
      'Meeting room Loire',
      'Office 01',
      'Office 02',
      'Office 03',
      'Office 04',
    ],
  },
  [hospital.id]: {
    prefix: 'saltmarsh',
    buildings: ['Main house', 'Maternity', 'Day clinic'],
    floors: ['Level 0', 'Level 1', 'Level 2', 'Level 3'],
    wings: ['North', 'South'],
    rooms: ['Corridor', 'Nurses’ station', 'Staff kitchen', 'Store', 'Ward 1', 'Ward 2', 'Ward 3'],
  },
  [camp.id]: {
    prefix: 'tarrin',
    buildings: ['Block 1', 'Block 2', 'Block 3', 'Mess hall'],
    floors: ['Ground floor'],
    wings: ['Row A', 'Row B'],
    rooms: ['Room 1', 'Room 2', 'Room 3', 'Room 4', 'Room 5', 'Room 6', 'Laundry', 'Showers'],
  },
}

/** A place, or the kind of a place, at its level: from 1, a building, to 4, a room. */
export interface Level {
  id: string
  name: string
  level: number
}

/** A place as the back end describes it. */
export interface Place {
  id: string
  name: string
  title: string
  level: Level
  parent?: Level
  levelOne: Level | null
  levelTwo: Level | null
  levelThree: Level | null
  property: { id: string; name: string }
  assetTypeId?: string
}

/**
 * Cuts a place down to id, name and level number, so that a child doesn't carry whole ancestors
 * with it.
 */
const refer = ({ id, name, level: { level } }: Place): Level => ({ id, name, level })

const toLevel = (level: number): Level => ({
  id: `level-${level}`,
  name: `Asset Level ${level}`,
  level,
})

/**
 * The id adds the position in `names`: `rivage-c-3-0-1` is Building C, Level 3, East wing,
 * Kitchen. The samples in `requests.ts` use such ids, so a changed order moves them to other
 * places. The parent fills the slot of its own level, higher slots are copied from it, and the
 * rest stay null.
 */
const createChildren = (names: string[], level: number, parent: Place) =>
  names.map(
    (name, index): Place => ({
      id: `${parent.id}-${index}`,
      name,
      title: `${name}, ${parent.title}`,
      level: toLevel(level),
      parent: refer(parent),
      levelOne: level === 2 ? refer(parent) : parent.levelOne,
      levelTwo: level === 3 ? refer(parent) : parent.levelTwo,
      levelThree: level === 4 ? refer(parent) : null,
      property: parent.property,
      assetTypeId: level === 4 ? 'room' : undefined,
    }),
  )

/**
 * The top of the tree, without a parent: `Building C` with the prefix `rivage` becomes `rivage-c`.
 */
const createBuilding = (prefix: string, name: string): Place => ({
  id: `${prefix}-${name.slice(-1).toLowerCase()}`,
  name,
  title: name,
  level: toLevel(1),
  levelOne: null,
  levelTwo: null,
  levelThree: null,
  property: { id: `${prefix}-property`, name: 'All buildings' },
})

/** All places of a site: buildings, their floors, wings and rooms. */
export const getPlaces = (siteId: string): Place[] => {
  const plan = plans[siteId]
  // A site without a plan has no places; this is no error.
  if (!plan) return []
  const buildings = plan.buildings.map(name => createBuilding(plan.prefix, name))
  const floors = buildings.flatMap(building => createChildren(plan.floors, 2, building))
  const wings = floors.flatMap(floor => createChildren(plan.wings, 3, floor))
  return [
    ...buildings,
    ...floors,
    ...wings,
    ...wings.flatMap(wing => createChildren(plan.rooms, 4, wing)),
  ]
}
