#include "PresentationFixture.hpp"
#include "engine/config/Config.hpp"
#include "presentation/effects/EffectsConfig.hpp"

using namespace Presentation;
using namespace engine;

namespace {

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
