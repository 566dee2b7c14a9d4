using System.Runtime.InteropServices;

/// <summary>
/// Lets the game end as if its window had been closed when the system or Ctrl+C asks for it: the frame is finished and saved.
/// Asked a second time, it ends at once.
/// </summary>
sealed class EndingSignals
{
    readonly PosixSignalRegistration[] registrations;

    public EndingSignals() => registrations =
        [Answer(PosixSignal.SIGTERM, 15), Answer(PosixSignal.SIGINT, 2), Answer(PosixSignal.SIGHUP, 1)];

    /// <summary>0, or what shells expect after a signal.</summary>
    public int ExitCode { get; private set; }

    PosixSignalRegistration Answer(PosixSignal signal, int number) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = ExitCode == 0;
        ExitCode = 128 + number;
        Loop.Quit();
    });
}
