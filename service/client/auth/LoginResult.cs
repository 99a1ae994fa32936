/*
 * Carries the outcome of a login: default already means failure, and Fail returns the struct so
 * that it can be chained.
 */
using KOL.Auth;

namespace qo.Service.Auth;

public struct LoginResult
{
    public bool LoginSuccess;
    /// <summary>Why the server refused, when it did.</summary>
    public AccountStatus AccountStatus;

    public LoginResult Fail()
    {
        LoginSuccess = false;
        return this;
    }

    public LoginResult Fail(AccountStatus status)
    {
        AccountStatus = status;
        return Fail();
    }
}
