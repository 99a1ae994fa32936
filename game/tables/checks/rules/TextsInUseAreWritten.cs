using System.Text.RegularExpressions;

namespace KOL.Vantor.Table.Checks;

/// <summary>Texts of rows that are still to come may say what they will be about. Once the row is filled in, they have to be written.</summary>
sealed class TextsInUseAreWritten : ContentRule
{
    static readonly HashSet<string> unwritten =
    [
        "…",
        "Nobody has written about this creature yet.", "아직 아무도 이 크리처에 대해 쓰지 않았어요.",
        "Talent", "Helps in a fight all by itself.", "전투에서 저절로 발휘되는 재주예요.",
        "Special move", "A strong move for a full gauge.", "필살기", "게이지가 가득 차면 쓰는 강한 기술이에요.",
        "Attacks an enemy.", "적을 공격해요.",
    ];

    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs.Where(tab => tab.Name != TableReference.DefineTabReservedToken))
            foreach (var row in tab.Rows.Where(row => !row.IsReserved))
            {
                var texts = tab.Columns.Where(column => column.Info is { IsTabReference: true, TabName: "Localize" })
                    .SelectMany(column => row[column.Index].Split(',').Select(key => (Column: column.Info.Name, Key: key)));
                // These are found by the name of their row.
                if (tab.Name == "Skill") texts = texts.Append(("key", "Localize_SkillName_" + row.Key)).Append(("key", "Localize_SkillDesc_" + row.Key));
                foreach (var (column, key) in texts.DistinctBy(text => text.Key))
                    if (Sheets.Find("Localize", key) is { } text && IsUnwritten(text)) Complain(tab, row, column, $"the text {key} isn't written yet");
            }
    }

    /// <summary>In one of the languages.</summary>
    static bool IsUnwritten(SheetRow text) => IsUnwritten(text.Key, text[1]) || IsUnwritten(text.Key, text[2]);

    static bool IsUnwritten(string key, string text) => unwritten.Contains(text)
        || key.StartsWith("Localize_SkillName_") && text is ("Attack" or "기본 공격" or "특기")
        || Regex.IsMatch(text, @"^(Creature|크리처|Traveller|여행자|Emblem|문장) [\d-]+$");
}
