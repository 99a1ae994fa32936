/*
 * Runs commands against a test server and checks that the device shows them at once, sends them in
 * batches and ends up with the server's data whatever happens to the answers. A test queues
 * failures with server.Next, submits commands with or without sending, lets the queue settle with
 * Rest and compares both sides with AssertInStep. Handle runs on both sides, so its result may
 * depend only on the data, the command and the helper. Clock offsets are static and are put back
 * by the tests that move them.
 */
using System.Text;
using KOL.Base;
using KOL.Base.Test;
using qo;
using qo.Service;
using qo.Service.GameRule;
using Sample;

namespace Tests;

/// <summary>Commands run on the device first and on the server later.</summary>
public class ServiceGameRuleTests : ServiceTests
{
    /// <summary>
    /// Looked up anew on each use, so that a test doesn't hold on to an object that a later fetch
    /// has replaced.
    /// </summary>
    SampleData Player => SampleClient.GameRule.UserGameData;

    /// <summary>
    /// Schedules need the provisioning data, and commands need the player's. Forget comes last, so
    /// that server.Calls holds only what the test itself sends.
    /// </summary>
    public ServiceGameRuleTests()
    {
        Await(client.GetGameProvisioningService().GetAllData());
        Assert.True(Await(SampleClient.GameRule.GetMyGameData()).Success);
        server.Forget();
    }

    [Fact]
    public void ACommandShowsAtOnceAndIsSentTogetherWithOthers()
    {
        // Not sent yet: the level is already 1, but the command isn't done. The next call sends
        // both in one request, which settles the first as well.
        var first = Await(SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage(), callServer: false));
        Assert.Equal((1, false), (Player.Stage.Level, first.Progress.IsDone));
        var last = Await(SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()));
        Assert.Equal((true, true), (first.Progress.IsSuccess, last.Progress.IsSuccess));
        Assert.Equal(last.Output.SwordId, Player.Weapon.Id);
        Assert.Equal("/gamerule/api/invokecustomcommands/", Assert.Single(server.Calls).Path);
        AssertInStep();
    }

    [Fact]
    public void WhatWaitsForMoreGoesOutInTime()
    {
        var first = Await(SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage(), callServer: false));
        // New commands keep coming while the first one waits. If each of them started the wait
        // anew, all 11 would go out together in Rest; 7 or 8 in the first request show that the
        // wait counts from the first.
        for (var i = 0; i < 10; i++)
        {
            Loop.Run(4, 0.1f);
            if (!first.Progress.IsDone) Await(SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage(), callServer: false));
        }
        Rest();
        Assert.InRange(server.Calls[0].Json["CommandRequests"].Count(), 7, 8);
        AssertInStep();
    }

    [Fact]
    public void ACommandObjectMayServeTwice()
    {
        var win = new WinStage { Boss = "troll" };
        Await(SampleClient.GameRule.SubmitCustomCommandAsync(win, callServer: false));
        // Changed while the first use is still waiting. The server must get "troll" and then
        // "dragon", so the command has to be captured when it is submitted; otherwise the kills
        // would differ.
        win.Boss = "dragon";
        Assert.True(Await(SampleClient.GameRule.InvokeCustomCommandAsync(win)).Progress.IsSuccess);
        AssertInStep();
    }

    [Fact]
    public void AfterAResetNobodyWaitsForNewChance()
    {
        // The first answer is late, so the second chest is still waiting for a new seed when the
        // reset comes. Both calls must end as failed, or Await would have nothing to return.
        server.Next(Mishap.Late);
        var chests = new[] { SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()), SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()) };
        SampleClient.Reset();
        Assert.All(chests, chest => Assert.False(Await(chest).Progress.IsSuccess));
    }

    [Fact]
    public void WhoeverListensMayReset()
    {
        // The reset happens inside the purchase, while its listeners are being told. The call has
        // to end as failed and not go on with data that is gone.
        KolGameRuleEventSystem.SubscribeInventory<Gem>(_ => SampleClient.Reset());
        Assert.False(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new BuyPotion())).Progress.IsSuccess);
    }

    [Fact]
    public void AGeneralRequestDoesntWaitBehindCommands()
    {
        var first = Await(SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage(), callServer: false));
        // Waiting commands are settled before the answer to a general request is handed over,
        // though nobody flushed them.
        Await(client.Api.InvokeApiAsync(new KOL.Auth.LogoutRequest()));
        Assert.True(first.Progress.IsSuccess);
    }

    [Fact]
    public void ARefusedCommandLeavesNoTrace()
    {
        // There is no sword, so the trial run on the device fails. Nothing is sent, even with
        // callServer set, and the call is done without success and without output.
        Await(SampleClient.GameRule.SubmitCustomCommandAsync(new SellSword(), callServer: true));
        var call = Await(SampleClient.GameRule.InvokeCustomCommandAsync(new SellSword()));
        Assert.Equal((true, false, null), (call.Progress.IsDone, call.Progress.IsSuccess, call.Output));
        Assert.Empty(server.Calls);
        Assert.Contains("SimulationFailed InvalidOperation", Logged());
        Assert.Contains("SellSword: There is none.", Logged());
    }

    /// <summary>
    /// A refusal means that the server didn't run the command, so the level goes back to 0. In the
    /// other cases it ran, but the answer is of no use. The call fails all the same, and the data
    /// fetched afterwards shows level 1.
    /// </summary>
    [Theory]
    [InlineData(Mishap.Refused, 0)]
    [InlineData(Mishap.Empty, 1)]
    [InlineData(Mishap.Unreadable, 1)]
    [InlineData(Mishap.None, 1)]
    public void WhatTheServerDidntConfirmIsUndoneOrFetched(Mishap mishap, int levelAfterwards)
    {
        server.Next(mishap);
        Assert.False(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new WinStage())).Progress.IsSuccess);
        Rest();
        Assert.Equal(levelAfterwards, Player.Stage.Level);
        AssertInStep();
    }

    [Fact]
    public void ChanceGoesOnAfterEveryKindOfAnswer()
    {
        // Chests and gifts draw on a seed that both sides must share. It has to stay in step after
        // a success, a gift, a gift that isn't due and a refusal; the three chests at the end
        // would fail otherwise.
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()));
        Assert.InRange(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")).Hearts, 1, 3);
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("later")));
        server.Next(Mishap.Refused);
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()));
        var chests = Enumerable.Range(0, 3).Select(_ => SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest())).ToArray();
        Assert.All(Await(Task.WhenAll(chests)), chest => Assert.True(chest.Progress.IsSuccess));
        AssertInStep();
    }

    [Fact]
    public void SeasonsArePaidOnce()
    {
        var gift = Assert.Single(Await(SampleClient.GameRule.RenewScheduleAll()));
        Assert.Equal(((GiftContent)gift).Hearts, Player.Inventory.Get<Heart>().Current);
        // The list keeps an entry for the schedule, but it is null since nothing is due. The
        // device knows this by itself, so there is still just one call.
        Assert.Null(Assert.Single(Await(SampleClient.GameRule.RenewScheduleAll())));
        Assert.Single(server.Calls);
    }

    [Fact]
    public void SeasonsArePaidOnceAlsoWhenAskedForTwice()
    {
        // Both are asked for before the first is answered. The second has to be judged by the data
        // after the first, so it gets null.
        var gifts = Await(Task.WhenAll(SampleClient.GameRule.RenewSchedule<GiftContent>("daily"), SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        Assert.Equal(gifts[0].Hearts, Player.Inventory.Get<Heart>().Current);
        Assert.Null(gifts[1]);
    }

    [Fact]
    public void AGiftWhoseAnswerWasLostIsNotPaidAgain()
    {
        // With a single try the lost answer isn't asked for again. The server has paid by then, so
        // the device learns of the gift from fetched data and sends no second request for it.
        client.Policy.Tries = 1;
        server.Next(Mishap.None);
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        Assert.InRange(Player.Inventory.Get<Heart>().Current, 1, 3);
        Assert.Single(server.Calls, call => call.Path == "/gamerule/api/invokescheduledcommands/");
        AssertInStep();
    }

    /// <summary>The second gift waits behind the chest for a new seed. By then it is still made for the old season, but with the data of today.</summary>
    [Fact]
    public void AGiftIsNotPaidAgainAlsoWhenTheFetchBehindItWasLost()
    {
        client.Policy.Tries = 1;
        // The first loss hits the answer to the gift, the second the fetch that should have made
        // up for it.
        server.Next(Mishap.None, Mishap.None);
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        Rest();
        // Not awaited, so that the next gift is asked for while the chest is still under way.
        SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()).Forget();
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("daily")));
        Rest();
        Assert.InRange(Player.Inventory.Get<Heart>().Current, 1, 3);
        AssertInStep();
    }

    [Fact]
    public void AScheduleOfALaterVersionHoldsNoOtherUp()
    {
        KOL.GameProvisioning.KolGameProvisioning.Data.ScheduleDatas["weekly"] = KOL.GameProvisioning.KolGameProvisioning.Data.ScheduleDatas["daily"];
        SampleClient.GameRule.ScheduleDataInfos.Clear();
        // The unknown schedule is put in first, so that it is met before the one that can be paid.
        // It must be passed over with a line in the log and leave no entry in the result.
        foreach (var known in new[] { "weekly", "daily" }) SampleClient.GameRule.ScheduleDataInfos[known] = new ScheduleDataInfo { ScheduleId = known };
        Assert.NotNull(Assert.Single(Await(SampleClient.GameRule.RenewScheduleAll())));
        Assert.Null(Await(SampleClient.GameRule.RenewSchedule<GiftContent>("weekly")));
        Assert.Contains("No command for ScheduleId weekly.", Logged());
    }

    /// <summary>
    /// Selling the last sword also clears the weapon that referred to it, and a second sale fails.
    /// Both sides have to drop the empty sword block, or they would differ.
    /// </summary>
    [Fact]
    public void TheLastOfItsKindIsGoneForGood()
    {
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()));
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new SellSword()));
        Assert.Equal((0, null), (Player.Inventory.GetCount<Sword>(), Player.Weapon));
        Assert.False(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new SellSword())).Progress.IsSuccess);
        AssertInStep();
    }

    public class FindArmour : SampleCommand<KolCommandDefaultOutputParam>
    {
        public int Helmets { get; set; }
        public int Boots { get; set; }

        public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper)
        {
            // Ids come from the helper, so the server gives the same ids when it runs the command.
            // FindArmour sets no Power, which makes the pieces tie when the weakest is sought.
            for (var i = 0; i < Helmets; i++) data.Inventory.Add(new Helmet { Id = helper.IdGenerator.GenerateId().ToString() });
            for (var i = 0; i < Boots; i++) data.Inventory.Add(new Boots { Id = helper.IdGenerator.GenerateId().ToString() });
            return new();
        }
    }

    /// <summary>
    /// MinBy takes the first of equals, so which piece goes depends on the order of a list that
    /// mixes helmets and boots. Device and server must have the same order. Removal uses the real
    /// class of the piece, since Armour is only what they have in common.
    /// </summary>
    public class SellWeakestArmour : SampleCommand<KolCommandDefaultOutputParam>
    {
        public static Armour Choose(SampleData data) => data.Inventory.GetList<Armour>().MinBy(armour => armour.Power);

        public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper) =>
            Choose(data) is { } weakest && data.Inventory.Remove(weakest.GetType(), weakest.Id) ? new() : Failed("There is none.");
    }

    [Fact]
    public void OfEquallyWeakArmourTheOneThatWasShownIsSoldAlsoOnTheServer()
    {
        // A fixed start value makes the run repeatable. Commands go out in batches of varying
        // size, so the server often chooses much later than the device.
        var random = new Random(1);
        for (var i = 0; i < 100; i++)
        {
            if (random.Next(3) == 0) Await(SampleClient.GameRule.SubmitCustomCommandAsync(new FindArmour { Helmets = random.Next(3), Boots = random.Next(3) }, callServer: false));
            var shown = SellWeakestArmour.Choose(Player);
            Await(SampleClient.GameRule.SubmitCustomCommandAsync(new SellWeakestArmour(), callServer: random.Next(5) == 0));
            // If there was no armour, shown is null and the sale fails on the device. It never
            // reaches the server, so it doesn't count as refused.
            Assert.DoesNotContain(shown?.Id, Player.Inventory.GetList<Armour>().Select(armour => armour.Id));
        }
        Rest();
        Assert.Equal(0, server.Refused);
        AssertInStep();
    }

    [Fact]
    public void SeveralCommandsGoTogetherAlsoWhenTheLastIsRefused()
    {
        // The last command fails in the trial run, as there is no sword. The two wins are still
        // sent in one request, and the call counts as a success with an output for those two only.
        var call = Await(KolCustomCommandClient.Instance.InvokeAsync<KolCommandOutputParam>([new WinStage(), new WinStage(), new SellSword()], KolCustomCommandCallType.CallAndWait, KolCommandType.CustomCommandRequest));
        Assert.Equal((true, true, 2), (call.Progress.IsDone, call.Progress.IsSuccess, call.OutputList.Count(output => output is not null)));
        Assert.Single(server.Calls);
    }

    [Fact]
    public void AFaultOfAListenerHoldsNothingUp()
    {
        // The fault ends up in the log. It must not turn a purchase that went well into a failed
        // one.
        KolGameRuleEventSystem.SubscribeInventory<Gem>(_ => throw new InvalidOperationException("clumsy"));
        Assert.True(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new BuyPotion())).Progress.IsSuccess);
        Assert.Contains("clumsy", Logged());
    }

    [Fact]
    public void RewardsOfTheServerJoinWhatThePlayerHas()
    {
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new WinStage()));
        // server.Run carries the command out on the server and returns the blocks it changed. Only
        // these are replaced on the device; what else the player had must remain.
        server.Answer("/gamerule/api/applyplaydataevent/", _ => new ApplyPlayDataEventResponse { GameRuleDataUpdated = [server.Run(new BuyPotion())] });
        Assert.True(Await(SampleClient.GameRule.ApplyPlayDataEvent(["gifts"])));
        Assert.Equal((1, 1, 7), (Player.Inventory.Get<Potion>("red").Current, Player.Inventory.GetResourceItem("wood").Current, Player.Inventory.Get<Gem>().GetQuantity()));
        AssertInStep();
    }

    [Fact]
    public void ManyRewardsAreTakenAtOnce()
    {
        server.Answer("/gamerule/api/applyplaydataevent/", _ =>
        {
            // An update holds whole blocks as they were after its own run. The third therefore
            // replaces the potions of the first and says 2, which is why the damaged text is never
            // needed.
            GameRuleDataUpdated[] rewards = [server.Run(new BuyPotion()), server.Run(new OpenChest()), server.Run(new BuyPotion())];
            // Nobody looks at what a later one replaces.
            rewards[0].Data[KolDataType.inventory]["potion"].Value = "what?"u8.ToArray();
            return new ApplyPlayDataEventResponse { GameRuleDataUpdated = [.. rewards] };
        });
        Assert.True(Await(SampleClient.GameRule.ApplyPlayDataEvent(["gifts"])));
        Assert.Equal((2, 1), (Player.Inventory.Get<Potion>("red").Current, Player.Inventory.GetCount<Sword>()));
        AssertInStep();
    }

    [Theory]
    [InlineData("potion")]
    [InlineData("boots")]
    public void ADamagedRewardChangesNothing(string damaged)
    {
        // The server has really run the command, so it is now ahead of the device. The loss is
        // queued from inside the answer so that it strikes the request after this one, the fetch.
        // The device has to catch up later, and the win must go through all the same.
        server.Answer("/gamerule/api/applyplaydataevent/", _ =>
        {
            var reward = server.Run(damaged == "boots" ? new FindArmour { Boots = 1 } : new BuyPotion());
            reward.Data[KolDataType.inventory][damaged].Value = "what?"u8.ToArray();
            // All data can't be fetched either.
            server.Next(Mishap.None);
            return new ApplyPlayDataEventResponse { GameRuleDataUpdated = [reward] };
        });
        Assert.False(Await(SampleClient.GameRule.ApplyPlayDataEvent(["gifts"])));
        Assert.True(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new WinStage())).Progress.IsSuccess);
        Rest();
        AssertInStep();
    }

    [Fact]
    public void WhatTheServerCantRunHoldsNothingUp()
    {
        // The device can run this command, but the server doesn't know it. The command fails, the
        // heart is taken back, and the next one isn't blocked.
        Assert.False(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new KolUpdateMyItemsInputParam<SampleData> { Items = [new() { ItemClassType = "heart", AmountChange = 1 }] })).Progress.IsSuccess);
        Assert.Contains("There is no command \"KolUpdateMyItemsInputParam`1\" here.", Logged());
        Assert.True(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new WinStage())).Progress.IsSuccess);
        AssertInStep();
    }

    public class Oil : KolRegenLife
    {
        public override long IncreaseMax => 5;
        public override long IncreaseTermSec => 600;
    }

    [Item("lamp")]
    public class Lamp : KolUnstackableItem
    {
        [Field("oil")] public Oil Oil { get; set; }
    }

    public class LightLamp : SampleCommand<KolCommandDefaultOutputParam>
    {
        public override KolCommandDefaultOutputParam Handle(ref SampleData data, KolCommandHelper helper)
        {
            // The first use adds a lamp with 5 oil, the maximum, so spending 1 is what makes the
            // oil start to come back. The pattern assigns lamp in both cases.
            if (data.Inventory.Get<Lamp>("1") is not { } lamp) data.Inventory.Add(lamp = new Lamp { Id = "1", Oil = new Oil { Received = 5, IncreaseStartTimeMil = -1 } });
            lamp.Oil.Spend(1);
            return new();
        }
    }

    [Fact]
    public void WhatComesBackByItselfBeginsWhenTheDeviceSaysSo()
    {
        Await(SampleClient.GameRule.SubmitCustomCommandAsync(new LightLamp(), callServer: false));
        // Lets the clock move between the run on the device and the one on the server. The start
        // time of the refill is stored in the lamp, so the server must take the device's time or
        // the blocks would differ. 5 - 1 - 1 leaves 3.
        Thread.Sleep(20);
        Assert.True(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new LightLamp())).Progress.IsSuccess);
        Assert.Equal(3, Player.Inventory.Get<Lamp>("1").Oil.GetQuantity());
        AssertInStep();
    }

    [Fact]
    public void WhatComesBackWhileACommandWaitsHoldsNothingUp()
    {
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new LightLamp()));
        var second = Await(SampleClient.GameRule.SubmitCustomCommandAsync(new LightLamp(), callServer: false));
        // Just over one term of 600 seconds passes while the second command waits. By its own
        // clock the server would find one more oil than the device did, so it must reckon with the
        // time of the command.
        TimeUtility.CurrentTimestampOffsetInMillis = 601_000;
        Await(SampleClient.GameRule.FlushAsync());
        Rest();
        TimeUtility.CurrentTimestampOffsetInMillis = 0;
        Assert.True(second.Progress.IsSuccess);
        AssertInStep();
    }

    [Fact]
    public void OfThousandsOfItemsACommandReadsThoseThatItAsksFor()
    {
        // Makes the sword block exist, so that its value can be replaced by 5000 swords. The id
        // counter is set to match.
        server.Run(new OpenChest());
        server.Blocks.Data[KolDataType.inventory]["sword"].Value = Encoding.UTF8.GetBytes("{" + string.Join(",", Enumerable.Range(1, 5000).Select(id => $"\"{id}\":{{\"id\":\"{id}\",\"power\":{id}}}")) + "}");
        server.Blocks.Data[KolDataType.playdata]["default"].Value = """{"name":"Mira","_LII_":5000}"""u8.ToArray();
        Assert.True(Await(SampleClient.GameRule.GetMyGameData()).Success);
        // Selling has to look through the swords and buying doesn't. If buying read them too, the
        // two would allocate about the same and the ratio would fall below 10.
        Assert.InRange(BytesOf(new SellSword()) / BytesOf(new BuyPotion()), 10, 10000);

        // The first run isn't measured, because it also pays for what is made only once. Both runs
        // start from the same state, as a simulation isn't kept.
        long BytesOf(KolCommandInputParam command)
        {
            Simulate();
            var before = GC.GetAllocatedBytesForCurrentThread();
            Simulate();
            return GC.GetAllocatedBytesForCurrentThread() - before;

            void Simulate() => SampleClient.GameRule.Simulate(command, true, 0, false);
        }
    }

    [Fact]
    public void TheClockFollowsTheServer()
    {
        // The server answers in whole seconds, so the range leaves room for rounding and for the
        // way there and back. A lost answer gives the default date. The offsets are put back at
        // the end, as other tests use the same clock.
        server.Answer("/gamerule/api/gettime/", _ => DateTimeOffset.UtcNow.AddDays(2).ToUnixTimeSeconds().ToString());
        Assert.InRange((Await(SampleClient.GameRule.GetServerTime()) - DateTime.UtcNow).TotalDays, 1.99, 2.01);
        server.Next(Mishap.None);
        Assert.Equal(default, Await(SampleClient.GameRule.GetServerTime()));
        (TimeUtility.CurrentTimeSpanOffset, TimeUtility.CurrentTimestampOffsetInMillis) = (default, 0);
    }

    /// <summary>SERVICE_PLAYERS=500 lets more of them play.</summary>
    public static IEnumerable<TheoryDataRow<int>> Players =>
        Enumerable.Range(1, int.Parse(Environment.GetEnvironmentVariable("SERVICE_PLAYERS") ?? "5")).Select(player => new TheoryDataRow<int>(player));

    /// <summary>Players who do anything in any order while answers fail in every way.</summary>
    [Theory]
    [MemberData(nameof(Players))]
    public void AtRestDeviceAndServerHoldTheSame(int seed)
    {
        // The seed decides what the player does and what goes wrong, but answers also depend on
        // real time, so two runs needn't be alike.
        var random = new Random(seed);
        client.Policy.TriesAgain = false;
        List<Task> calls = [];
        // The chance of a mishap in a turn is seed % 10 out of 40: 5 percent for player 2, 22.5
        // for player 9 and none for player 10.
        for (var i = 0; i < 150; i++)
        {
            // The first player has a good line.
            if (seed > 1 && random.Next(40) < seed % 10) server.Next((Mishap)random.Next(9));
            calls.Add(random.Next(8) switch
            {
                0 => SampleClient.GameRule.SubmitCustomCommandAsync(new OpenChest(), random.Next(2) == 0),
                1 => SampleClient.GameRule.SubmitCustomCommandAsync(new BuyPotion(), random.Next(2) == 0),
                2 => SampleClient.GameRule.SubmitCustomCommandAsync(new SellSword(), false),
                3 => SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest()),
                4 => SampleClient.GameRule.RenewScheduleAll(),
                5 => client.Api.InvokeApiAsync(new KOL.Auth.LogoutRequest()),
                6 => SampleClient.GameRule.GetMyGameData(),
                _ => SampleClient.GameRule.SubmitCustomCommandAsync(new WinStage { Boss = random.Next(2) == 0 ? "troll" : "dragon" }, random.Next(3) == 0),
            });
            // Between 0 and 7 frames pass, so new calls meet earlier ones that are waiting, on
            // their way or just answered.
            for (var frames = random.Next(8); frames > 0; frames--)
            {
                Loop.RunFrame();
                Thread.Sleep(1);
            }
        }
        Await(Task.WhenAll(calls));
        Rest();
        // No mishap is named for what follows. One more win then gives both sides a last exchange
        // before they are compared.
        server.Next();
        Await(SampleClient.GameRule.InvokeCustomCommandAsync(new WinStage()));
        Rest();
        AssertInStep();
        // Without mishaps a refusal could only mean that device and server reckoned differently.
        if (seed == 1) Assert.Equal(0, server.Refused);
        Assert.True(Player.Stage.Level > 1);
        Assert.True(Await(SampleClient.GameRule.InvokeCustomCommandAsync(new OpenChest())).Progress.IsSuccess);
        AssertInStep();
    }

    /// <summary>Until nothing waits or is on its way.</summary>
    void Rest()
    {
        // Three quiet rounds in a row are needed, and a busy one starts the count again, because
        // handling an answer can set off another request, such as a fetch.
        for (var quiet = 0; quiet < 3; quiet = client.Api.IsIdle() ? quiet + 1 : 0)
        {
            Await(SampleClient.GameRule.FlushAsync());
            Loop.RunFrame();
            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// Compares the server with the device's two sets of blocks and with blocks made anew from the
    /// live objects, which finds an object that was changed without its block. Call it at rest: a
    /// waiting command puts the device ahead.
    /// </summary>
    void AssertInStep()
    {
        Assert.Equal(Text(server.Blocks), Text(SampleClient.GameRule.m_GetCacheDataBlock()));
        Assert.Equal(Text(server.Blocks), Text(SampleClient.GameRule.m_GetOrgDataBlock()));
        Assert.Equal(Text(server.Blocks), Text(new KolUserGameDataParserService().ToGameRuleDataFullVersion(Player)));
    }

    /// <summary>
    /// Sorted by name, unlike the blocks themselves, because the two sides may have come by their
    /// blocks in a different order.
    /// </summary>
    static string Text(GameRuleData data) => string.Join("\n", data.Data.Values.SelectMany(blocks => blocks).OrderBy(block => block.Key, StringComparer.Ordinal).Select(block => $"{block.Key} {Encoding.UTF8.GetString(block.Value.Value)}"));
}
