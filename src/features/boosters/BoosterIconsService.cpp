#include "features/boosters/BoosterIconsService.hpp"

#include "engine/drawing/Sprites.hpp"

namespace Features::Boosters {

engine::Task<> BoosterIconsService::Initialize(engine::CancellationToken) {
    std::vector<engine::SpriteHandle> icons;
    for (const auto& [type, booster] : _config->Boosters)
        icons.push_back(booster.Icon);
    engine::Sprites::Prepare(icons);
    return {};
}

}
