/*
 * Makes the texts that float over creatures. Damage, healing and misses are created at once at the
 * body and then pushed to one side through wanted.X. Status words are wrapped in a
 * FloatingTextParam and added to the target's FloatingTextSystem, and the Create that takes such a
 * parameter shows them at the head. Both ways end in the longest Create, which spawns an object by
 * its template name under Root and initializes it.
 */
using System.Globalization;

public partial class FloatingText
{
    const string CriticalIcon = "Img_Icon_Critical";

    /// <summary>Numbers leave a small figure and its health bar to be seen.</summary>
    const float Aside = 34;

    /// <summary>
    /// Critical hits are drawn half as large again; LookForRoom includes this scale in the size, so
    /// they also claim more room.
    /// </summary>
    static readonly Vector3 criticalScale = new(1.5f);

    /// <summary>
    /// Null as long as there is no RootManager.Root.
    /// </summary>
    public static Transform Root => RootManager.Root?.FloatingText;

    // Numbers appear at once.

    public static void Damage(Creature target, float damage, bool isCritical, TribeAdvantageType advantageType)
    {
        // A random offset keeps several hits on one creature from starting at the same spot.
        var offset = UtilRandom.GetOnUnitCircle(0, Table.Define.DAMAGE_FLOATING_TEXT_RANDOM_RANGE);
        var template = advantageType switch
        {
            TribeAdvantageType.Offensive => FloatingTextName.DmgAdv,
            TribeAdvantageType.Defensive => FloatingTextName.DmgDisadv,
            _ => FloatingTextName.DmgNormal,
        };
        // LookForRoom sets wanted back to zero, so the sideways shift is written only after Create
        // has returned. MakeRoom divides it by the scale, so a critical hit moves aside by the
        // same 34 as a normal one.
        Create(target.SocketBody, offset, isCritical ? criticalScale : Vector3.One, template, ToString(damage), isCritical ? CriticalIcon : null).wanted.X = BehindBack(target);
    }

    /// <summary>
    /// The minus sends healing to the side opposite to damage: on a Player1 creature damage goes to
    /// -34 and healing to 34, so the two stay apart.
    /// </summary>
    public static void Heal(Creature target, float heal) => Create(target.SocketBody, Vector3.Zero, FloatingTextName.Heal, ToString(heal), null).wanted.X = -BehindBack(target);

    public static void Evasion(Creature target) =>
        Create(target.SocketBody, Vector3.Zero, FloatingTextName.DmgMiss, Localize.Get("Localize_FloatingText_1"), null).wanted.X = BehindBack(target);

    // Words wait in the creature's queue.

    public static void Skill(Creature target, string text, string icon) => Queue(target, FloatingTextType.Skill, text, icon);
    public static void Buff(Creature target, string buffName, string icon) => Queue(target, FloatingTextType.Buff, buffName, icon);
    public static void Debuff(Creature target, string buffName, string icon) => Queue(target, FloatingTextType.Debuff, buffName, icon);

    /// <summary>
    /// The number is the end of a localization key, here Localize_FloatingText_2, and has to match
    /// an entry there. Texts queued by number carry no icon.
    /// </summary>
    public static void Invincible(Creature target) => Queue(target, FloatingTextType.Skill, 2);
    public static void Airborne(Creature target) => Queue(target, FloatingTextType.Debuff, 3);
    public static void Knockback(Creature target) => Queue(target, FloatingTextType.Debuff, 4);
    /// <summary>
    /// This type has a template of its own, so a blocked effect looks different from a buff or a
    /// debuff.
    /// </summary>
    public static void Resistance(Creature target) => Queue(target, FloatingTextType.Invalidation, 6);
    public static void DebuffImmune(Creature target) => Queue(target, FloatingTextType.Invalidation, 7);
    public static void AddEnergy(Creature target) => Queue(target, FloatingTextType.Buff, 8);
    public static void SubEnergy(Creature target) => Queue(target, FloatingTextType.Debuff, 9);
    public static void Revive(Creature target) => Queue(target, FloatingTextType.Buff, 10);
    public static void ExtendBuff(Creature target) => Queue(target, FloatingTextType.Buff, 11);
    public static void ExtendDebuff(Creature target) => Queue(target, FloatingTextType.Debuff, 12);
    public static void StealBuff(Creature target) => Queue(target, FloatingTextType.Debuff, 13);
    public static void RemoveBuff(Creature target) => Queue(target, FloatingTextType.Debuff, 14);
    public static void PurifyDebuff(Creature target) => Queue(target, FloatingTextType.Buff, 15);
    public static void TransferDebuff(Creature target) => Queue(target, FloatingTextType.Debuff, 16);

    /// <summary>Shows a text whose turn has come.</summary>
    public static FloatingText Create(Creature target, FloatingTextParam param)
    {
        // A type without a case is accepted by the queue and throws only here, when its text is to
        // be shown. A new type therefore needs a case here and a look in Templates.
        var template = param.type switch
        {
            FloatingTextType.Skill => FloatingTextName.Skill,
            FloatingTextType.Buff => FloatingTextName.Buff,
            FloatingTextType.Debuff => FloatingTextName.Debuff,
            FloatingTextType.Invalidation => FloatingTextName.Invalidation,
            _ => throw new NotImplementedException($"Floating texts of type {param.type} have no template."),
        };
        return Create(target.SocketHead, Vector3.Zero, template, param.text, param.icon);
    }

    public static FloatingText Create(Transform parent, Vector3 localPosition, string type, string text, string icon) =>
        Create(parent, localPosition, Vector3.One, type, text, icon);

    /// <param name="parent">What it follows.</param>
    /// <param name="localPosition">From there, in the world.</param>
    public static FloatingText Create(Transform parent, Vector3 localPosition, Vector3 localScale, string type, string text, string icon)
    {
        // It hangs under the common Root and not under the parent it follows, which is handed to
        // Initialize instead.
        var made = ObjectManager.UI.Spawn<FloatingText>(type, Root);
        // Set before Initialize, so that whatever is measured from then on already counts the
        // scale.
        made.Transform.LocalScale = localScale;
        made.Initialize(parent, localPosition, text, icon);
        return made;
    }

    /// <summary>Whole numbers; whatever hits at all shows at least 1.</summary>
    public static string ToString(float amount) =>
        (amount is > 0 and < 1 ? 1 : amount).ToString("F0", CultureInfo.InvariantCulture);

    /// <summary>Where neither its face nor its health bar is.</summary>
    static float BehindBack(Creature target) => target.Team == Team.Player1 ? -Aside : Aside;

    /// <summary>
    /// The text is looked up when it is queued, not when it is shown.
    /// </summary>
    static void Queue(Creature target, FloatingTextType type, int text) => Queue(target, type, Localize.Get("Localize_FloatingText_" + text), null);

    static void Queue(Creature target, FloatingTextType type, string text, string icon) =>
        target.FloatingTextSystem.Add(new FloatingTextParam(type, text, icon));
}
