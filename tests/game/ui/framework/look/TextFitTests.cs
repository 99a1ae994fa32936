/*
 * Opens pages of the gallery in English and Korean and fails on text that is cut off, too small
 * or, in Korean, still a name out of the code. Each test sets the language before it starts its
 * page, and lets the page run for half a second before it reads. Some tests then read every label
 * in the world with ReadAll; those for goals, missions and talks push each row of a table through
 * one widget and ask only whether the text is whole.
 */
using System.Text.RegularExpressions;
using Gallery;

namespace Tests;

/// <summary>Players read every text, in each language: none is cut off, none is too small.</summary>
public class TextFitTests : WorldTests
{
    /// <summary>Names out of the code, which players of another language have never heard.</summary>
    static readonly Regex untranslated = new($@"\b({string.Join('|', Enum.GetNames<TribeType>().Concat(Enum.GetNames<ArtifactPartType>()).Concat(Enum.GetNames<Rarity>()))})\b");

    public override void Dispose()
    {
        // The language is static, so a Korean case would otherwise reach into the tests that
        // follow.
        Localize.Language = SystemLanguage.English;
        base.Dispose();
    }

    /// <summary>All popups, and the parts that screens are made of.</summary>
    public static IEnumerable<TheoryDataRow<string, SystemLanguage>> Pages =>
        from page in GalleryShow.Pages
        where page is PopupPage or LookPage or SlotsPage or SettersPage or CellsPage or StoneCellsPage or StoneDetailsPage or ToastsPage or TopBarPage or LobbyPage or HudPage or PopoverPage
        from language in new[] { SystemLanguage.English, SystemLanguage.Korean }
        select new TheoryDataRow<string, SystemLanguage>(page.Name, language);

    [Theory, MemberData(nameof(Pages))]
    public void EveryTextIsWhole(string page, SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start(page);
        Loop.Run(0.5f);
        ReadAll();
        // Pressing a tab may bring up new ones, so each round searches the world again for a tab
        // not yet pressed. It is added after the body, and the loop ends when none is left.
        for (var pressed = new HashSet<UINavSelector>(); World.FindAll<UINavSelector>().Find(tab => !pressed.Contains(tab)) is { } next; pressed.Add(next))
        {
            next.OnPointerDown(default);
            Loop.Run(0.1f);
            ReadAll();
        }
    }

    /// <summary>Also those that only come after a month.</summary>
    [Theory]
    [InlineData("quest", MissionKind.Quest, SystemLanguage.English)]
    [InlineData("quest", MissionKind.Quest, SystemLanguage.Korean)]
    [InlineData("mission", MissionKind.Mission, SystemLanguage.English)]
    [InlineData("mission", MissionKind.Mission, SystemLanguage.Korean)]
    [InlineData("challenge", MissionKind.Challenge, SystemLanguage.English)]
    [InlineData("challenge", MissionKind.Challenge, SystemLanguage.Korean)]
    public void EveryGoalIsWhole(string page, MissionKind kinds, SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start(page);
        Loop.Run(0.5f);
        // One visible cell serves for all goals. UITotalQuestElement is also a
        // UIQuestPopupElement, so it has to be kept out by name.
        var cell = World.FindAll<UIQuestPopupElement>().Last(static cell => cell.SceneObject.ActiveInHierarchy && cell is not UITotalQuestElement);
        var cut = new List<string>();
        // The kinds are flags, so a quest counts if it shares at least one bit with those asked
        // for.
        foreach (var quest in Table.Quest.Values.Where(quest => (quest.kind & kinds) != 0))
        {
            if (quest.index == 0 && kinds != MissionKind.Challenge) continue;
            cell.OnInitialize(new QuestData(quest.Key));
            Loop.RunFrame();
            // The faults are gathered and asserted once at the end, so a failure lists every goal
            // that is cut, not just the first.
            cut.AddRange(cell.SceneObject.AllInChildren<Label>().Where(static label => !label.IsWhole).Select(label => $"{quest.Key}: {label.Text}"));
        }
        Assert.Empty(cut);
    }

    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void EveryMissionFitsOntoTheField(SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start("lobby");
        Loop.Run(0.5f);
        var shown = World.FindAll<UIMission>()[0].textDesc;
        // Assert.All goes on after a failure and reports each mission that doesn't fit, here with
        // its text.
        Assert.All(Table.Quest.Values.Where(static quest => QuestUtil.IsMission(quest.kind)), quest =>
        {
            shown.text = Localize.Get(quest.desc);
            Loop.RunFrame();
            Assert.True(shown.Get<Label>().IsWhole, shown.text);
        });
    }

    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void EveryLineOfATalkIsWhole(SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start("dialogue");
        Loop.Run(0.5f);
        var shown = World.FindAll<UIDialogue>()[0].textDialogue;
        Assert.All(Table.Dialogue.Values, line =>
        {
            // Names are filled in before the check, because a name can be longer or shorter than
            // its placeholder.
            shown.Text = LocalizeReplace.Replace(Localize.Get(line.dialogue));
            Assert.True(shown.IsWhole, shown.Text);
        });
    }

    /// <summary>In the popups that praise them.</summary>
    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void EveryOfferIsWhole(SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start("shop");
        Loop.Run(0.5f);
        foreach (var product in Table.Shop.Values.Where(static product => product.type is ShopType.Progress or ShopType.Limited or ShopType.Flash))
        {
            // Clears away the offer before, so that what ReadAll finds belongs to this product.
            UIPopupManager.Instance.ClearPopup();
            var offer = new UIShopPackageParam(new ShopData(product.Key) { activateAt = FixedDateTime.UtcNow }, ShopPackageOpenState.ForceOpen, null);
            // Flash offers have a popup of their own; Progress and Limited share the other.
            if (product.type == ShopType.Flash) UIPopupManager.Instance.OpenPopup<UIShopFlashPopup>(offer);
            else UIPopupManager.Instance.OpenPopup<UIShopLobbyOfferPopup>(offer);
            Loop.Run(0.1f);
            ReadAll();
        }
    }

    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Korean)]
    public void EverySymbolSaysWhomItHelps(SystemLanguage language)
    {
        Localize.Language = language;
        GalleryShow.Start("playerinfo");
        Loop.Run(0.5f);
        foreach (var symbol in World.FindAll<UIAreaSymbolElement>())
        {
            // The texts may change with each click, so they are read after each one and not once
            // at the end.
            symbol.OnSymbolClick();
            Loop.Run(0.1f);
            ReadAll();
        }
    }

    /// <summary>
    /// Reads every label found in the world, so a caller has to bring the texts it cares about onto
    /// the screen first.
    /// </summary>
    static void ReadAll() => Assert.All(World.FindAll<Label>(), label =>
    {
        Assert.True(label.IsWhole, $"\"{label.Text}\" doesn't fit into {label.SceneObject.Path}.");
        // English is exempt, since there these names are the right words. The pattern matches
        // whole words only, not a name inside a longer one.
        Assert.False(Localize.Language == SystemLanguage.Korean && untranslated.IsMatch(label.Text), $"\"{label.Text}\" should be Korean.");
        // A label that may shrink is judged by the smaller of its two sizes: with Size 30 and
        // SmallestSize 18, it is 18 that has to reach the limit. With a SmallestSize of 0, Size
        // alone counts.
        Assert.True(MathF.Min(label.Size, label.SmallestSize > 0 ? label.SmallestSize : label.Size) >= Look.SmallestText, $"\"{label.Text}\" is too small.");
    });
}
