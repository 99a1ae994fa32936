/// <summary>A currency in a slot of the top bar. Drawn above popups, it can be seen while one is open.</summary>
public readonly record struct CurrencyState(string visible, bool overlay)
{
    public static readonly CurrencyState[] None = [];
    public static readonly CurrencyState[] DefaultOff = [Off("Currency_Energy"), Off("Currency_Gold"), Off("Currency_Gem"), Off("Currency_FieldKey")];
    public static readonly CurrencyState[] DefaultOn = [On("Currency_Energy"), On("Currency_Gold"), On("Currency_Gem"), On("Currency_FieldKey")];
    public static readonly CurrencyState[] Dungeon = [On("Currency_Energy"), On("Currency_Gold"), On("Currency_Gem")];
    public static readonly CurrencyState[] GoldAndGem = [On("Currency_Gold"), On("Currency_Gem")];
    public static readonly CurrencyState[] Gem = [On("Currency_Gem")];
    public static readonly CurrencyState[] DefaultEggs = [On("Currency_Egg_Basic"), On("Currency_Egg_Advanced"), On("Currency_Egg_Premium")];

    public static CurrencyState On(string key) => new(key, true);
    public static CurrencyState Off(string key) => new(key, false);
}
