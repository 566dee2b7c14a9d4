namespace App.Util;

/// <param name="damage">What got past armour and resistances; may be 0.</param>
/// <param name="damageType">One of <see cref="DamageTypes"/>.</param>
/// <param name="agressor">Whoever did it, if anybody did.</param>
public delegate void DamageEventHandler(float damage, int damageType, SceneObject? agressor);
