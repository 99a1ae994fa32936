/// <summary>Skills of the tamer; there are none.</summary>
public class UserPassiveSkill : BaseUser;
