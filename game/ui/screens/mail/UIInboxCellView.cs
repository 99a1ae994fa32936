/// <summary>A mail with its present.</summary>
public partial class UIInboxCellView : ListCell
{
    public Image imageIcon;
    public UIItemElement uiItemElement;
    public UIText textTitle;
    public UIText textAmount;
    public UIText textTimer;
    /// <summary>More than a day is left.</summary>
    public ActiveToggler activeToggler;
    public ActiveToggler togglerNew;
    /// <summary>Of the time that is left: more than a day, or less.</summary>
    public Color[] textColors = [Look.SoftText, Look.Bad];

    MailData m_MailData;

    /// <summary>
    /// A row may have shown another mail before, so everything that depends on the mail is set here
    /// or in RefreshCellView. m_MailData must come first, as RefreshCellView reads it.
    /// </summary>
    public void Initialize(MailData mail)
    {
        m_MailData = mail;
        imageIcon.Sprite = Look.Art(mail.TableMailData.icon);
        uiItemElement.Initialize(mail.rewardData);
        textTitle.text = Localize.Get(mail.TableMailData.textTitle);
        textAmount.text = mail.rewardData.Amount.ToX();
        RefreshCellView();
    }

    /// <summary>
    /// Holds only what changes while the mail stays the same: the time left, its colour and clock,
    /// and the mark for new mails.
    /// </summary>
    public override void RefreshCellView()
    {
        base.RefreshCellView();
        var left = m_MailData.GetLeftExpireTime();
        // Exactly 24 hours already counts as the last day and takes the second colour.
        var hasTime = left > TimeSpan.FromHours(24);
        activeToggler.SetToggle(hasTime);
        togglerNew.SetToggle(User.Mail.IsNewMail(m_MailData));
        textTimer.color = textColors[hasTime ? 0 : 1];
        textTimer.text = UtilTime.FormatTimeRemaining(left);
    }

    public void OnReceive()
    {
        var reward = m_MailData.rewardData;
        // A reward that there is no room for is refused before anything changes, so the mail stays
        // and can be claimed later.
        if (reward.GetArtifact() is { } stone && Logic.Artifact.HasMaxArtifact(stone.PartType))
        {
            UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_13));
            return;
        }
        // The same for creatures, which have a limit and a message of their own.
        if (reward.TableItemData.type == ItemType.Creature && CreatureUtility.HasMaxCreature(0))
        {
            UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_14));
            return;
        }
        // The claim comes before the event, because UIInboxPopup answers Mail.Receive by reading
        // the mails again and would otherwise still list this one.
        User.Mail.OnClaim(m_MailData, uiItemElement.Transform.Position);
        EventManager.Send(EventName.Mail.Receive);
        NotificationBadge.Notify(BadgeType.Mail);
        LOG.FTUES.Send(LOG.FIRST.CLAIM_MAILBOX);
    }
}
