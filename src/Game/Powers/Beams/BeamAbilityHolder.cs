namespace App.Powers;

/// <summary>Where rays come from; takes every one that no other part of the body asks for.</summary>
public sealed class BeamAbilityHolder : AbilityHolder
{
    /// <summary>The arm has to be raised first.</summary>
    public bool isHand;

    public bool IsHand => isHand;
}
