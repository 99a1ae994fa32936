/*
 * Builds the popup's panel with one group widget for each entry of kinds, and hands them out
 * through groups for Refresh to fill.
 */
namespace Devtools;

public partial class UIArtifactBoxTestPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(1180, 690))
        {
            Look.Panel(),
            new SceneObject("Groups", Place.Fill.Inset(24, 24, 24, 32)) { new ColumnLayout { Spacing = 10, Heights = Sizing.Fill }, Look.Elements(kinds.Length, out groups) },
            Look.Close(OnClosePopup),
        },
    ];
}
