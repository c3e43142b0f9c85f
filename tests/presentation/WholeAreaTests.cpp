#include "PresentationFixture.hpp"
#include "engine/config/Config.hpp"
#include "presentation/effects/EffectsConfig.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"

using namespace Presentation;
using namespace engine;

namespace {

class PresentationEnd : public PresentationTest {};

TEST_F(PresentationEnd, IsQuietInTheMiddleOfEverything) {
    WarmUpPresentation(*Scope, {});
    Log.Errors.clear(); // one effect has a feature's part
    RectTransform& counter = Place("Counter", {-300, 800});
    Get<IFlyingEffectsService>().PlayBoilingFlyingElements(counter, counter, nullptr, 100);
    Get<IFlyingEffectsService>().PlayBoilingFlyingElementsPlinko(counter, counter, nullptr, 100, {});
    Get<IEffectsService>().PlayConfettiOnBordersOfScreen({}, true);
    Get<IDisappearingTextService>().ShowMessageWithTitle("+5", {}, 1);
    Get<IDisappearingTextService>().ShowMessageWithMovingToTarget("+5", {}, {1, 1, 0}, 1, {});
    Loop.Run(0.3);
    Scope.Close();
    World = nullptr;
    Loop.Run(3);
    EXPECT_EQ(Log.Errors, std::vector<std::string>());
}

class PresentationCrowd : public PresentationTest {
protected:
    template <class T>
    std::size_t CountShown() {
        return std::size_t(std::ranges::count_if(World->Root().GetAllInChildren<T>(),
                                                 [](const T* item) { return item->Holder().IsActive(); }));
    }
};

TEST_F(PresentationCrowd, LeavesNothingBehindWhenItsTargetIsDestroyed) {
    RectTransform& counter = Place("Counter", {-300, 800});
    for (int count = 0; count < 25; ++count) {
        Get<IFlyingEffectsService>().PlayBoilingFlyingElements(counter, counter, nullptr, 100);
        Get<IEffectsService>().GetEffect(EffectName(count))->Play();
    }
    Loop.Run(0.6);
    EXPECT_EQ(CountShown<EffectPlayer>(), 25u);
    EXPECT_EQ(CountShown<FlyingElementsMonoComponent>(), 25u);
    counter.Holder().Destroy();
    Loop.Run(8);
    EXPECT_EQ(CountShown<EffectPlayer>(), 0u);
    EXPECT_EQ(CountShown<FlyingElementsMonoComponent>(), 0u);
}

class PresentationContent : public PresentationTest {};

TEST_F(PresentationContent, HasAnEffectForEveryName) {
    const Config<EffectsConfig> config;
    for (const auto& [name, value] : TypeOf<EffectName>().Values) {
        const auto effect = config->Effects.find(EffectName(value));
        EXPECT_TRUE(effect != config->Effects.end() && Templates::Exists(effect->second.Address())) << name;
    }
    EXPECT_EQ(Log.Errors, std::vector<std::string>());
}

}
