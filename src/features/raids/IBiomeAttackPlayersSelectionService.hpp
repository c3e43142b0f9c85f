#pragma once

#include <memory>
#include <vector>

namespace Features::Raids {

struct FakeAttackSetup;

// Chooses whom the player attacks.
class IBiomeAttackPlayersSelectionService {
public:
    virtual ~IBiomeAttackPlayersSelectionService() = default;
    virtual void InitializeCurrentPlayersForAttack() = 0;
    virtual std::shared_ptr<FakeAttackSetup> CurrentEnemy() const = 0;
    virtual const std::vector<std::shared_ptr<FakeAttackSetup>>& FakeAttacks() const = 0;
    virtual std::shared_ptr<FakeAttackSetup> RandomEnemy() const = 0;
    virtual void ChangeCurrentEnemy(std::shared_ptr<FakeAttackSetup> setup) = 0;
    virtual void InitializeForDebug(int biomeIndex) = 0;
};

}
