namespace qo;

/// <summary>A layer by name, for those who lay out screens.</summary>
public class KUILayerId
{
    public string name;
    public byte id;

    public KUILayerId() { }

    public KUILayerId(string name, byte id) => (this.name, this.id) = (name, id);
}

/// <summary>Where the templates of screens and effects are, and which layers there can be.</summary>
[ResourcePath("Settings/UISetting")]
public class KUISetting : KScriptableSingleton<KUISetting>
{
    public string uiTemplatePath = "";
    public string uiEffectTemplatePath = "";
    public KUILayerId[] _modalLayers = [];
    public KUILayerId[] _nonModalLayers = [];

    public string UiTemplatePath => uiTemplatePath;
    public string UiEffectTemplatePath => uiEffectTemplatePath;
    public KUILayerId[] ModalLayers => _modalLayers;
    public KUILayerId[] NonModalLayers => _nonModalLayers;
}
