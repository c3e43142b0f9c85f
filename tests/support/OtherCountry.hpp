#pragma once

#include <locale>

// For as long as it lives, the program writes numbers as in another country. What it stores and compares must
// not change.
class OtherCountry {
public:
    OtherCountry() { std::locale::global(std::locale(std::locale::classic(), new Numbers)); }
    OtherCountry(const OtherCountry&) = delete;
    OtherCountry& operator=(const OtherCountry&) = delete;
    ~OtherCountry() { std::locale::global(std::locale::classic()); }

private:
    struct Numbers : std::numpunct<char> {
        char do_decimal_point() const override { return ','; }
        char do_thousands_sep() const override { return '.'; }
        std::string do_grouping() const override { return "\3"; }
    };
};
