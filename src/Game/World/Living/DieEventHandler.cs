namespace App.Util;

/// <param name="killer">Whoever did it, if anybody did.</param>
/// <param name="damageType">One of <see cref="DamageTypes"/>.</param>
public delegate void DieEventHandler(SceneObject? killer, int damageType);
