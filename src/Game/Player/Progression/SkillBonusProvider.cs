namespace App.RPG.Attributes;

/// <summary>What the hero's skills add to amounts of money, slots and the like.</summary>
public static class SkillBonusProvider
{
    /// <summary>The total with the bonus, whose fraction is dropped. Without a hero there is no bonus.</summary>
    public static T GetResultWithSkillBonus<T>(T total, AttributeType attributeType, bool isPercentual)
        where T : IBinaryInteger<T>
    {
        var bonus = GameDataCache.Instance.PlayerAttributesManager?.GetValue(attributeType, isPercentual) ?? 0;
        return total + T.CreateTruncating((int)(isPercentual ? float.CreateTruncating(total) * bonus : bonus));
    }
}
