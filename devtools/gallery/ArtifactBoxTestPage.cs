/*
 * Opens UIArtifactBoxTestPopup through PopupPage, with a new parameter object.
 */
using Gallery;

namespace Devtools;

public class ArtifactBoxTestPage : PopupPage<UIArtifactBoxTestPopup>
{
    protected override object Param => new UIArtifactBoxTestPopupParam();
}
