/*
 * Checks that Log.Warning survives an error stream that throws, and that the line still reaches
 * the LogRecorder.
 */
namespace Engine.Tests.Diagnostics;

public sealed class LogTests
{
    [Fact]
    public void A_line_for_which_the_disk_has_no_room_ends_nothing()
    {
        using var log = new LogRecorder();
        var console = Console.Error;
        Console.SetError(new FullDisk());
        try
        {
            Log.Warning("Unheard");
        }
        finally
        {
            // Console.Error belongs to the whole process, so it is put back even if the call
            // throws.
            Console.SetError(console);
        }
        Assert.Equal(["Unheard"], log.Warnings);
    }

    sealed class FullDisk : StringWriter
    {
        public override void WriteLine(object? value) => throw new IOException("No space left on device");
    }
}
