namespace App.Core;

/// <summary>Start and end of the running cycle in UTC ticks; both 0 while none was started.</summary>
public sealed class ReuseActionSaveData
{
    [Authored] long m_StartTimeStamp;
    [Authored] long m_TargetTimeStamp;

    public long StartTimeStamp => m_StartTimeStamp;

    public long TargetTimeStamp => m_TargetTimeStamp;

    public void Initialize(long startTimeStamp, long targetTimeStamp) =>
        (m_StartTimeStamp, m_TargetTimeStamp) = (startTimeStamp, targetTimeStamp);

    public void ReduceTargetTime(long ticks) => m_TargetTimeStamp -= ticks;
}
