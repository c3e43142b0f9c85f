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

class PresentationContent : public PresentationTest {};

TEST_F(PresentationContent, HasNoBrokenTemplate) {
    for (const std::string& address : Templates::AllAddresses())
        if (address.starts_with("effects/") || address.starts_with("presentation/"))
            EXPECT_EQ(Templates::Check(address), std::vector<std::string>()) << address;
}

TEST_F(PresentationContent, HasAnEffectForEveryName) {
    const Config<EffectsConfig> config("presentation/EffectsConfig");
    for (const auto& [name, value] : TypeOf<EffectName>().Values) {
        const auto effect = config->Effects.find(EffectName(value));
        EXPECT_TRUE(effect != config->Effects.end() && Templates::Exists(effect->second.Address())) << name;
    }
    EXPECT_EQ(Log.Errors, std::vector<std::string>());
}

}
