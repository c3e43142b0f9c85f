/*
 * Answers balance lookups from a parser it owns, which the constructor fills. The version is fixed
 * at 1, and a request to change it is ignored.
 */
#pragma once

#include "balance/BalanceParser.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/base/Object.hpp"

namespace Tools {

// The balance tables as they stand in the content folder, without a server.
class ContentBalance final : public engine::Object, public Balance::IGlobalBalanceService {
public:
    ContentBalance();

    // The tables are parsed in the constructor, so there is nothing left to load and the given
    // task is not awaited.
    engine::Task<> Initialize(engine::Task<>) override { co_return; }
    int BalanceVersion() const override { return VERSION; }
    void ChangeBalanceVersion(int) override {}

    std::vector<std::string> TableNames() const { return _parser.TableNames(); }

private:
    static constexpr int VERSION = 1;

    const Foundation::GoogleSheetsDataContainer* Find(std::string_view key, IsWanted isWanted) override {
        return _parser.Get(key, isWanted);
    }

    Balance::BalanceParser _parser{VERSION};
};

}
