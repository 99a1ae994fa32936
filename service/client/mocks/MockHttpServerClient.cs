namespace qo.Service
{
    /// <summary>For tests that want to replace how requests are sent. As it stands, it sends them.</summary>
    public class MockHttpServerClient : HttpServerClient
    {
        public MockHttpServerClient() => kolHttpClient = new KolMockHttpClient { TimeoutSec = KolClient.Instance.GetSettings().ClientTimeoutSec };
    }
}

namespace qo
{
    public class KolMockHttpClient : KolHttpClient;
}
