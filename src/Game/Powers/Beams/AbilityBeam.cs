namespace App.Powers;

/// <summary>A ray that its owner holds.</summary>
public class AbilityBeam : Ability;
