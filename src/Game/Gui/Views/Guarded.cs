namespace App.GUI;

/// <summary>Runs one hook of a screen. What it throws is logged and its caller goes on, so that no faulty screen stops a frame.</summary>
static class Guarded
{
    /// <summary>Static hooks keep this free of allocations. Answers whether it ended normally.</summary>
    public static bool Run<TOwner, TArgument>(TOwner owner, TArgument argument, Action<TOwner, TArgument> hook)
    {
        try
        {
            hook(owner, argument);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, owner);
            return false;
        }
    }
}
