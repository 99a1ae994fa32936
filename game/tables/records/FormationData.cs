/// <summary>Who stands where in a battle.</summary>
public class FormationData;
