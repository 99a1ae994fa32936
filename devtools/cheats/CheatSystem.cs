namespace Devtools;

/// <summary>The commands of the console. A new one is a function in a file beside this one, and its line in Initialize.</summary>
public partial class CheatSystem : CheatBase
{
    public override void Initialize()
    {
        AddCommand(Toast);
        AddCommand(ParZ);
        AddCommand(Cam);
        AddCommand(GUI);
        AddCommand(ChangeCanvasOverlay);
        AddCommand(AddSeconds);
        AddCommand(AddMinutes);
        AddCommand(AddHours);
        AddCommand(AddDays);
        AddCommand(AllCreature);
        AddCommand(AllCurrency);
        AddCommand(AddReward, CheatSystemArgs.Items);
        AddCommand(AddCurrency, CheatSystemArgs.Currencies);
        AddCommand(RemoveCurrency, CheatSystemArgs.Currencies);
        AddCommand("showmethemoney", AllCurrency);
        AddCommand(AllCreatureLevelUp);
        AddCommand(AllCreatureLevelSet);
        AddCommand(FieldLevel);
        AddCommand(OpenPopup);
        AddCommand(OfflineReward);
        AddCommand(AddRating);
        AddCommand(ResetCaptureTutorial);
        AddCommand(AddLevel);
        AddCommand(AddXp);
        AddCommand(ShowRank);
        AddCommand(ClearMission, CheatSystemArgs.Missions);
        AddCommand(Kill);
        AddCommand(KillSelf);
        AddCommand(AllClearDungeons);
        AddCommand(AddPackageInternal, CheatSystemArgs.LimitedPackages);
        AddCommand(ShopOffer);
        AddCommand(ShopOfferAll);
        AddCommand(OpenCurrencyLack, CheatSystemArgs.LackCurrencies);
        AddCommand(AddSkillBook);
        AddCommand(AddChicken);
        AddCommand(AddPotion);
        AddCommand(AddBeer);
        AddCommand(ClearQuest, CheatSystemArgs.Quests);
        AddCommand(MissionRewind);
        AddCommand(MissionReset);
        AddCommand(CreateArtifact);
        AddCommand(AddAreaSymbol, CheatSystemArgs.AreaSymbols);
        AddCommand(Jolup);
        AddCommand(SetTestEnvironment);
        AddCommand(StockPackage);
        AddCommand(DefaultLanguage, CheatSystemArgs.Languages);
        AddCommand(ResolveBeginner);
        AddCommand(ResolveIntermediate);
    }

    // Old notes still ask for these. They do nothing: this camera sees at every depth, and widgets always lie above the world.
    void Toast() { }
    void Cam() { }
    void ChangeCanvasOverlay() { }
    void AddRating(string arg) { }
    void ShowRank() { }
}
