namespace App.Bosses;

/// <summary>All of them; true when there are none.</summary>
public sealed class And : LogicOperatorBase
{
    public override bool ValidateInner(SceneObject? target)
    {
        foreach (var condition in conditions)
            if (!condition.Validate(target))
                return false;
        return true;
    }
}
