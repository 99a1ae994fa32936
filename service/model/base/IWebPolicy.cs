/*
 * Settings for retries, timeouts and circuit breaking, with one set of defaults that policies can
 * inherit.
 */
namespace KOL.Base;

/// <summary>How one service calls another. The client on the device has its own settings.</summary>
public interface IWebPolicy
{
    int RETRY_COUNT { get; }
    float RETRY_EXPONENTIAL_BACKOFF { get; }
    int RETRY_JITTER_MAX_MILLIS { get; }
    float TIMEOUT_SEC { get; }
    float CIRCUIT_BREAKER_ERROR_RATIO { get; }
    int CIRCUIT_BREAKER_ERROR_DURATION_SEC { get; }
    int CIRCUIT_BREAKER_MINUMUM_REQUEST_NUM { get; }
    int CIRCUIT_BREAKER_OPEN_DURATION { get; }
}

/// <summary>
/// The properties are neither virtual nor settable. A derived policy with other values must name
/// IWebPolicy again and declare its own properties, or callers through the interface still get
/// these.
/// </summary>
public class DefaultWebPolicy : IWebPolicy
{
    public int RETRY_COUNT { get; } = 1;
    public float RETRY_EXPONENTIAL_BACKOFF { get; } = 1.5f;
    public int RETRY_JITTER_MAX_MILLIS { get; } = 100;
    public float TIMEOUT_SEC { get; } = 3;
    public float CIRCUIT_BREAKER_ERROR_RATIO { get; } = 0.1f;
    public int CIRCUIT_BREAKER_ERROR_DURATION_SEC { get; } = 60;
    public int CIRCUIT_BREAKER_MINUMUM_REQUEST_NUM { get; } = 3;
    public int CIRCUIT_BREAKER_OPEN_DURATION { get; } = 20;
}
