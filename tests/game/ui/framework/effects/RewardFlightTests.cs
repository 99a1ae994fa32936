/*
 * Sends rewards and counts the sequence objects in the world, to check how many icons fly, that
 * they all land, and that an item without a counter sends none.
 */
using KOL.Vantor.Table;

namespace Tests;

public class RewardFlightTests : FieldWorld
{
    static int Flying => World.FindAll<SequenceObject>().Count;

    static void Send(string item, int amount) => RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(item, amount)).OnSequencePlay();

    [Fact]
    public void AnIconFliesForEachPieceButTenAtMost()
    {
        Send(ItemKey.Item_Gold, 3);
        Loop.Run(0.4f);
        Assert.Equal(3, Flying);
        Loop.Run(0.6f);
        Assert.Equal(0, Flying);

        Send(ItemKey.Item_Gold, 25);
        Loop.Run(1.5f);
        // 25 pieces must not give 25 icons, yet some must still be on their way.
        Assert.InRange(Flying, 1, 10);
        Loop.Run(0.4f);
        Assert.Equal(0, Flying);
    }

    [Fact]
    public void WhatNoCounterShowsStays()
    {
        Send(ItemKey.Item_ArtifactBox_Z_2, 2);
        Assert.Equal(0, Flying);
    }
}
