/*
 * Takes two folders from the asset that AssetSingleton loads; the static properties read through
 * Instance, so that asset has to exist.
 */
namespace Vantor;

/// <summary>Folders of the authoring tools.</summary>
public class VantorAdminSetting : AssetSingleton<VantorAdminSetting>
{
    public string objectTemplateFolder;
    public string objectInteractionFolder;

    public static string ObjectTemplateFolder => Instance.objectTemplateFolder;
    public static string ObjectInteractionFolder => Instance.objectInteractionFolder;
}
