/// <summary>What a dungeon is about. Each dungeon has a type of its own.</summary>
public enum DungeonType
{
    None = 0,
    CrystalCommon = 1,
    CrystalDefense = 2,
    CrystalAttack = 3,
    CrystalSupport = 4,
    CrystalSpecial = 5,
    RunestoneA = 6,
    RunestoneB = 7,
    RunestoneC = 8,
    CreststoneA = 9,
    Gold = 10,
}
