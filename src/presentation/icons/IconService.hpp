/*
 * Declares the service that gives rewards their pictures, and its config. Pictures added at run
 * time lie in _added, apart from the config, so removing one brings the usual one back.
 */
#pragma once

#include "engine/base/Registry.hpp"
#include "engine/config/Config.hpp"
#include "presentation/icons/IIconService.hpp"

#include <map>

namespace Presentation {

struct IconsConfig {
    static constexpr const char* FileName = "presentation/IconsConfig";

    // By the names of the reward classes.
    std::map<std::string, engine::SpriteHandle> Icons;
};
BOOST_DESCRIBE_STRUCT(IconsConfig, (), (Icons))

class IconService final : public engine::Object, public IIconService {
public:
    // The reward must not be null. Only its class is passed on, so the task doesn't hold the
    // reward itself.
    engine::Task<engine::SpriteHandle> Get(Rewards::SharedReward reward,
                                           engine::CancellationToken token) override {
        return Get(reward->Class(), std::move(token));
    }
    engine::Task<engine::SpriteHandle> Get(const engine::Type& rewardClass,
                                           engine::CancellationToken token) override;
    engine::Task<> Initialize(engine::CancellationToken token) override;
    engine::Subscription Add(const engine::Type& rewardClass, engine::SpriteHandle sprite) override {
        // The registry's key is a view and not a copy, so the class's name has to outlive the
        // entry.
        return _added.Add(rewardClass.Name, std::move(sprite));
    }
    void Remove(const engine::Type& rewardClass) override { _added.Remove(rewardClass.Name); }

private:
    engine::SpriteHandle Find(std::string_view rewardClass) const;

    engine::Config<IconsConfig> _iconsConfig;
    engine::Registry<std::string_view, engine::SpriteHandle> _added;
};

}
