/*
 * Decides what follows a failed call: temporary failures are waited out with growing pauses, and a
 * 401 starts a new login with the last account data.
 */
using qo;

namespace Sample;

/// <summary>Gives the server time, and signs the player in again when the token has run out.</summary>
public class PatientPolicy : DefaultHttpClientConfig
{
    int failures;
    double lastAt;
    bool signsIn;

    public override int MaxRetryCount => 5;

    public override async Task<bool> OnTemporalFailureAsync(int httpStatusCode, string errorMessage)
    {
        // A failure more than 60 seconds after the end of the last wait begins again with 1
        // second.
        if (Time.UnscaledNow > lastAt + 60) failures = 0;
        await Tasks.UnscaledSeconds(1 << Math.Min(failures++, 4));    // 1, 2, 4, 8, 16 seconds
        lastAt = Time.UnscaledNow;
        return true;
    }

    public override async Task OnErrorAsync(int httpStatusCode, string errorMessage)
    {
        await base.OnErrorAsync(httpStatusCode, errorMessage);
        // The login is not awaited, and signsIn keeps further 401s from starting a second one
        // meanwhile.
        if (httpStatusCode == 401 && !signsIn) SignInAgain().Forget();
    }

    async Task SignInAgain()
    {
        signsIn = true;
        try
        {
            if (SampleClient.Auth.LastAccountLoginData is { } login) await SampleClient.Auth.Login(login);
        }
        finally
        {
            signsIn = false;
        }
    }
}
