namespace App.AI;

/// <summary>Goes with a part of the body of whoever has it. The object's own pose is its place on that bone.</summary>
public sealed class Held : Component
{
    public HumanBone on = HumanBone.RightHand;
}
