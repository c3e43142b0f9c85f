#pragma once

#include "engine/config/Config.hpp"
#include "features/boosters/BoostersConfig.hpp"
#include "features/boosters/IBoosterIconsService.hpp"

namespace Features::Boosters {

class BoosterIconsService final : public engine::Object, public IBoosterIconsService {
public:
    engine::Task<> Initialize(engine::CancellationToken token) override;
    engine::SpriteHandle Get(BoosterType boosterType) const override {
        return _config->Boosters.at(boosterType).Icon;
    }

private:
    engine::Config<BoostersConfig> _config;
};

}
