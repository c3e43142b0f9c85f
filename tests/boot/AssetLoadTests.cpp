#include "boot/assets/AddressableLoadService.hpp"
#include "support/LogCapture.hpp"

#include "engine/tasks/FrameLoop.hpp"

#include <gmock/gmock.h>

using namespace engine;
using Boot::AssetReference;
using testing::ElementsAre;

namespace {

// Assets on a line that breaks as often as the test wants.
class DistantAssets final : public Object, public Boot::IAssetSource {
public:
    Task<> Load(std::string key, CancellationToken token) override {
        if (key == "unknown")
            throw Boot::UnknownAssetError(key);
        co_await Seconds(0.1, token);
        if (Failures-- > 0)
            throw std::runtime_error("the line broke");
        Loaded.push_back(key);
    }
    void Release(const std::string& key) override { Released.push_back(key); }
    Task<std::vector<std::string>> CheckForCatalogUpdates() override { co_return std::vector<std::string>(); }
    Task<> UpdateCatalogs(std::vector<std::string>) override { return {}; }

    int Failures = 0;
    std::vector<std::string> Loaded, Released;
};

class AssetLoads : public testing::Test {
protected:
    AssetLoads() {
        Services->BindInstance<Boot::IAssetSource>(*Source);
        Services->Bind<Boot::AddressableLoadService>();
    }
    Boot::AddressableLoadService& Loader() { return Services->Get<Boot::AddressableLoadService>(); }

    LogCapture Log;
    FrameLoop Loop;
    Share<DistantAssets> Source = Make<DistantAssets>();
    OpenScope Services = Scope::OpenRoot("Test");
    const AssetReference Panel{"panel"};
};

TEST_F(AssetLoads, TryAgainEverySecondUntilTheyWork) {
    Source->Failures = 2;
    const Task<> load = Loader().Load("panel", {});
    Loop.Run(2.2);
    EXPECT_FALSE(load.IsFinished());
    Loop.Run(0.3);
    EXPECT_NO_THROW(load.Result());
    EXPECT_EQ(Log.Errors.size(), 2u);
    EXPECT_THROW(Loader().Load("unknown", {}).Result(), Boot::UnknownAssetError);
    EXPECT_THROW(Loader().Load(AssetReference("unknown"), {}).Result(), Boot::UnknownAssetError);
}

TEST_F(AssetLoads, ServeAllWhoNameAnAddressUntilItsOneRelease) {
    Loader().Load("panel", {});
    Loader().Load("panel", {});
    Loop.Run(0.2);
    Loader().Release("panel");
    Loader().Release("panel");
    EXPECT_THAT(Source->Loaded, ElementsAre("panel"));
    EXPECT_THAT(Source->Released, ElementsAre("panel"));
}

TEST_F(AssetLoads, EndWithTheLastUserOfAReference) {
    const CancellationSource impatient;
    Loader().Load(Panel, impatient.Token());
    Loader().Load(Panel, {});
    Loader().Load(Panel, {});
    impatient.Cancel();
    Loop.Run(0.2);
    EXPECT_THAT(Source->Loaded, ElementsAre("panel"));
    Loader().Release(Panel);
    EXPECT_THAT(Source->Released, ElementsAre());
    Loader().Release(Panel);
    EXPECT_THAT(Source->Released, ElementsAre("panel"));
}

TEST_F(AssetLoads, BeginAnewAfterAReleaseOnTheWay) {
    const Task<> given = Loader().Load(Panel, {});
    Loop.Run(0.05);
    Loader().Release(Panel);
    const Task<> wanted = Loader().Load(Panel, {});
    Loop.Run(0.2);
    EXPECT_TRUE(given.IsCancelled());
    EXPECT_NO_THROW(wanted.Result());
    Loader().Release(Panel);
    EXPECT_THAT(Source->Released, ElementsAre("panel"));
}

}
