#pragma once

#include "backend/INakamaService.hpp"
#include "backend/IReconnectionService.hpp"
#include "engine/scopes/Inject.hpp"

namespace BackEnd {

// Simply tries again every second, for games without a screen.
class PatientReconnection final : public engine::Object, public IReconnectionService {
public:
    engine::Task<> TryToReconnectFromConnectionLost() override;

private:
    engine::Task<> TryUntilItWorks();

    engine::Inject<INakamaService> _nakamaService;
    engine::Inject<engine::Scope> _scope;
    engine::Task<> _attempt;
};

}
