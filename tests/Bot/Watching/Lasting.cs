namespace Bots;

/// <summary>Tells what has been wrong with somebody for too long, once each time.</summary>
sealed class Lasting
{
    readonly Dictionary<(SceneObject, string), float> since = [];

    public void Forget() => since.Clear();

    public void Forget(SceneObject thing, string fault) => since.Remove((thing, fault));

    /// <param name="allowed">Seconds.</param>
    public bool IsTooLong(SceneObject thing, string fault, bool isSo, float allowed)
    {
        if (!isSo)
            Forget(thing, fault);
        else if (!since.TryGetValue((thing, fault), out var start))
            since[(thing, fault)] = Time.Now;
        else if (Time.Now - start > allowed)
        {
            since[(thing, fault)] = float.MaxValue;
            return true;
        }
        return false;
    }
}
