/// <summary>After so many draws without a group, each further one makes it more likely.</summary>
public readonly record struct PityInfo(int count, int rateBonus);
