#pragma once

#include "boot/assets/AddressableLoadContainer.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/templates/Templates.hpp"
#include "features/player/PlayerStatisticType.hpp"

#include <map>

namespace Features::Player {

struct PlayerStatisticConfiguration {
    Boot::AddressableLoadContainer<engine::TemplateHandle> StatisticActorContainer;
    std::map<PlayerStatisticType, Boot::AddressableLoadContainer<engine::SpriteHandle>> IconContainers;

    engine::Task<> Load(Boot::IAddressableLoadService& loadService, engine::CancellationToken token) const;
    void Cleanup(Boot::IAddressableLoadService& loadService) const;
};
BOOST_DESCRIBE_STRUCT(PlayerStatisticConfiguration, (), (StatisticActorContainer, IconContainers))

}
