/*
 * Pairs each request record with its answer: a request derived from KolRequest of some response
 * comes back as a Result of that same response. Changing one side means changing the type argument
 * on the record too.
 */
namespace KOL.Auth;

/// <summary>What the service that signs players in offers.</summary>
public interface IAuthController : IGrpcServiceBase
{
    Task<Result<LoginResponse>> Login(LoginRequest request);
    Task<Result<KolBaseResponse>> Logout(LogoutRequest request);
    Task<Result<LinkResponse>> Link(LinkRequest request);
    Task<Result<KolBaseResponse>> ChangeNickname(ChangeNicknameRequest request);
    Task<Result<KolBaseResponse>> DisjoinAccount(DisjoinAccountRequest request);
    Task<Result<KolBaseResponse>> UndoDisjoinAccount(UndoDisjoinAccountRequest request);
    Task<Result<CreateProfileResponse>> CreateProfile(CreateProfileRequest request);
    Task<Result<SelectProfileResponse>> SelectProfile(SelectProfileRequest request);
    Task<Result<GetProfileListResponse>> GetProfileList(GetProfileListRequest request);
    Task<Result<CheckLoginResponse>> CheckLogin(CheckLoginRequest request);
}

/// <summary>
/// Takes over the defaults unchanged, such as a retry count of 1 and a timeout of 3 seconds.
/// </summary>
public class AuthWebPolicy : DefaultWebPolicy;
