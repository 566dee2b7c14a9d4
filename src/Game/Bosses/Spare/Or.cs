namespace App.Bosses;

/// <summary>Any of them; false when there are none.</summary>
public sealed class Or : LogicOperatorBase
{
    public override bool ValidateInner(SceneObject? target)
    {
        foreach (var condition in conditions)
            if (condition.Validate(target))
                return true;
        return false;
    }
}
