namespace Vantor;

/// <summary>The place of advertising, which the game doesn't show.</summary>
public class MaxApplovinAdsManager : Singleton<MaxApplovinAdsManager>;
